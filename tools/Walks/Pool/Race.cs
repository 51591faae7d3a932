using Game.MiniGames.Pool.Race;

namespace Walks.Pool;

/// <summary>A race in the great pool. The child taps about twice a second, and sees a toy 0.4 s late.</summary>
sealed class Race : WalkThrough
{
    const float Late = 0.4f;

    bool hasWon;

    public override Scenes Floor => Scenes.ReceptionFloor_3;
    public override CabinetType Entry => CabinetType.WATER_COMPETITION;
    public override int Reward => hasWon ? 20 : 10;

    protected override void Play(Child child)
    {
        var root = child.Find("Stage").Parent!;
        var race = root.Get<SwimmingCompetitionController>()!;
        var (player, isOver, strokes) = (race.Swimmers.Player, false, 0);
        race.OnGameFinished += () => isOver = true;
        race.FinishChecker.OnFinished += winner => hasWon = winner == player;
        child.Await(() => race.Power.IsActive, "start", 30);
        var checker = player.Node.Find("Ahead")!.Get<ObstaclesChecker>()!;
        var pause = 0.36f + child.Pick(20) * 0.008f;
        while (!isOver)
        {
            if (++strokes % 8 == 0) child.Do($"stroke {strokes}");
            if (checker.FirstObstacle is { } toy)
            {
                child.Wait(Late);
                var place = player.Node.X;
                child.Do("toy ahead");
                child.Host.Press(Camera.Main!.ToScreen(toy.Node.WorldPosition)).Run(0.1f).Release(Pointer.Position);
                child.Host.Run(0.25f);
                child.Expect(!toy.Node.Active, "a toy is still in the way after it was tapped");
                child.Expect(player.Node.X < place + 0.01f, "the doll has swum through a toy");
            }
            else child.Host.Press(Camera.Main!.ToScreen(player.Node.WorldPosition + new Vector2(0.1f, 0.1f))).Run(0.08f)
                .Release(Pointer.Position).Run(pause - 0.08f);
        }
        child.Expect(race.Swimmers.Enemies.All(enemy => enemy.Body.Velocity == default), "somebody swims on after the finish");
    }
}
