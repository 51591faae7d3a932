namespace Game.MiniGames.Arcade.Pinball;

/// <summary>The doll beside the table. She is glad of every tenth hit, and sorry for the ball.</summary>
sealed class Onlooker(Skeleton doll, PinballTable table, LooseCollider drain) : Component
{
    const int Many = 10;

    int hits;

    protected override void OnCreate() => doll.Ended += _ => doll.Play("idle_0", loop: true);

    protected override void OnEnable()
    {
        foreach (var border in table.Borders) border.OnHit += Count;
        drain.OnHit += BeSorry;
    }

    protected override void OnDisable()
    {
        foreach (var border in table.Borders) border.OnHit -= Count;
        drain.OnHit -= BeSorry;
    }

    void Count(Border border)
    {
        if (++hits % Many == 0) doll.Play(Chance.Pick(["cheer", "laugh", "jump"]), loop: false);
    }

    void BeSorry() => doll.Play("surprise", loop: false);
}
