namespace Walks.Salon;

/// <summary>The presents of the day: the free one, and the one in the first balloon. The next ones open on later days.</summary>
sealed class DailyReward : WalkThrough
{
    const int Free = 10, FirstDay = 10;

    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.RECEPTION_FLOOR_I;
    public override Scenes Scene => Scenes.DailyReward;
    public override int Reward => Free + FirstDay;
    protected override int MostPayments => 2;

    protected override void Enter(Child child)
    {
        child.Start(Floor);
        child.Tap("To presents");
    }

    protected override void Play(Child child)
    {
        Forget();
        Enter(child);
        child.AwaitScene(Scene);
        child.Wait(1);
        child.Tap("FreeReward");
        child.Tap("Balloon");
        child.Wait(2);
        child.Expect(!ClaimDataProvider.IsRewardReady, "there is still something to take");
        child.Tap(child.Find("Day1").Find("Balloon")!);
        child.Expect(ClaimDataProvider.SubscribeClaimDataProvider.LastClaimedDay == 1, "two days were given on one");
        child.Wait(1);
    }

    /// <summary>Sets the calendar back to its first day.</summary>
    static void Forget()
    {
        ClaimDataProvider.SubscribeClaimDataProvider.LastClaimedDay = 0;
        foreach (var record in (ClaimRecord[])[ClaimDataProvider.SubscribeClaimDataProvider, ClaimDataProvider.DefaultClaimDataProvider])
            record.LastClaimDateTime = DateTime.MinValue;
    }

    protected override void Leave(Child child) => child.Tap("Home");
}
