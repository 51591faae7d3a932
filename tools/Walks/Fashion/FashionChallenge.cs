namespace Walks.Fashion;

/// <summary>
/// After the first game of the day a rival waits behind the pulsing button, on every floor. The show leads back to where it began.
/// </summary>
sealed class FashionChallenge : FashionShow
{
    Scenes began;
    IReadOnlyList<FashionChangeItemData> seen = [];

    protected override void Enter(Child child)
    {
        child.Start(Scenes.CarbonatedDrinks);
        child.PlayAlong();
        child.LeaveWinPanel();
        child.AwaitScene(Scenes.ReceptionFloor_Roof);
        child.Start(began = Scenes.ReceptionFloor_1);
        child.Tap("Challenge");
        child.Await(() => ChallengeSessionData.HasEnemyGenerated, "rival");
        seen = [.. ChallengeSessionData.GetEnemyOutfit()];
        child.Wait(1);
        child.Tap("Accept");
    }

    protected override void Play(Child child)
    {
        var enemy = World.Scene!.Root.GetBelow<FashionShowEnemy>()!;
        child.Expect(seen.Count == 0 || enemy.PutOnData.SequenceEqual(seen), "the rival wears something else than in the popup");
        base.Play(child);
    }

    protected override void Leave(Child child)
    {
        base.Leave(child);
        if (began == Scenes.None) return;
        child.AwaitScene(began);
        child.Expect(!ChallengeSessionData.IsChallengeActive, "the challenge isn't over");
        child.Start(Floor);
    }
}
