namespace Game.MainMenu;

/// <summary>The glass lift at the building's side: rides from floor to floor, and at once when it is touched.</summary>
sealed class Lift : Component, IPointerClick
{
    const float SecondsPerFloor = 0.9f;

    int floor = 2;
    int? called;
    bool isCalled;

    protected override void OnStart() => Run(Ride());

    public void OnPointerClick(PointerEvent e)
    {
        isCalled = true;
        Node.PunchScale(0.06f, 0.3f, 0);
    }

    /// <param name="storey">The number of the storey, counted from 0 for the ground floor.</param>
    public void Call(int storey) => (called, isCalled) = (Math.Min(storey, MenuArt.LiftStops.Length - 1), true);

    IEnumerator Ride()
    {
        while (true)
        {
            var leaves = Time.Now + Chance.Range(1.6f, 3.2f);
            yield return Wait.Until(() => isCalled || called != null || Time.Now >= leaves);
            var next = called ?? (floor + Chance.Range(1, MenuArt.LiftStops.Length)) % MenuArt.LiftStops.Length;
            called = null;
            var place = MenuArt.Place(MenuArt.LiftX, MenuArt.LiftStops[next]);
            yield return Node.MoveLocalTo(place, SecondsPerFloor * Math.Abs(next - floor) + 0.4f).With(Ease.InOutSine);
            floor = next;
            if (isCalled) AudioController.PlaySound("elevator-bell");
            isCalled = false;
        }
    }
}
