using Game.Reception.Salon.EggCatching;

namespace Walks.Seasons;

/// <summary>
/// A toy on the salon's floor at Easter: eggs fall, and the child catches them in a basket. It has no end and pays nothing.
/// </summary>
sealed class EggCatching : WalkThrough
{
    /// <summary>The number of eggs to catch, a few more than the basket holds.</summary>
    const int Enough = 12;

    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.NONE;
    public override Scenes Scene => Floor;
    public override DateTime? Day => new(2028, 4, 14, 12, 0, 0);
    public override int Reward => 0;
    public override ResourceType Currency => ResourceType.Eggs;
    protected override bool IsPlaying => true;

    /// <summary>Any number, because eggs that lie on the floor during the feast are paid, too.</summary>
    protected override int MostPayments => int.MaxValue;

    protected override void Enter(Child child) => child.Start(Floor);

    protected override void Play(Child child)
    {
        var basket = child.Find("EggCatching").GetBelow<Basket>()!.Node;
        child.LookAt(basket);
        var eggs = basket.Parent!.AllBelow<Egg>().ToArray();
        child.Host.Press(HeadlessHost.PlaceOf(basket));
        var (caught, start) = (0, child.Now);
        while (caught < Enough)
        {
            child.Expect(child.Now < start + 60, $"only {caught} eggs were caught in a minute");
            if (eggs.Where(egg => egg.IsFalling).MinBy(egg => egg.Node.Y) is not { } next)
            {
                child.Host.Step();
                continue;
            }
            child.Host.Move(Camera.Main!.ToScreen(next.Node.WorldPosition - new Vector2(0, 0.3f)));
            if (next.Node.Parent != basket) continue;
            child.Do($"catching egg {++caught}");
        }
        child.Host.Release(Pointer.Position);
        child.Wait(3);
        child.Expect(eggs.Any(egg => egg.IsFalling), "no more eggs fall");
        child.Await(() => basket.Children.Count(node => node.Name == "Caught") < 9, "hatching in the full basket"); // it may be full again
    }

    /// <summary>Does nothing: the child is on the floor all the time.</summary>
    protected override void Leave(Child child) { }
}
