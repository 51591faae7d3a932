namespace Game.MainMenu;

/// <summary>
/// The glass lift at the building's side: rides from floor to floor, and at once when it is touched. Where the child has called it, it waits,
/// and the play button leads there.
/// </summary>
sealed class Lift : Component, IPointerClick
{
    const float SecondsPerFloor = 0.9f;

    int floor = 2;
    int? called;
    bool isCalled;

    /// <summary>The number of the storey to which the child has called the lift; null if it rides about.</summary>
    public int? Storey { get; private set; }

    protected override void OnStart() => Run(Ride());

    public void OnPointerClick(PointerEvent e)
    {
        (Storey, isCalled) = (null, true);
        Node.PunchScale(0.06f, 0.3f, 0);
    }

    /// <param name="storey">The number of the storey, counted from 0 for the ground floor.</param>
    public void Call(int storey) => (Storey, called, isCalled) = (storey, Math.Min(storey, MenuArt.LiftStops.Length - 1), true);

    IEnumerator Ride()
    {
        while (true)
        {
            var leaves = Time.Now + Chance.Range(1.6f, 3.2f);
            yield return Wait.Until(() => isCalled || (Storey == null && Time.Now >= leaves));
            var next = called ?? (floor + Chance.Range(1, MenuArt.LiftStops.Length)) % MenuArt.LiftStops.Length;
            called = null;
            var place = MenuArt.Place(MenuArt.LiftX, MenuArt.LiftStops[next]);
            yield return Node.MoveLocalTo(place, SecondsPerFloor * Math.Abs(next - floor) + 0.4f).With(Ease.InOutSine);
            floor = next;
            if (called != null) continue; // it is expected elsewhere meanwhile
            if (isCalled) AudioController.PlaySound("elevator-bell");
            isCalled = false;
        }
    }
}
