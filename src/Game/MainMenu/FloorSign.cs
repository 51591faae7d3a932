namespace Game.MainMenu;

/// <summary>The round sign of a storey. A tap on it calls the lift there, and all guests of the storey jump for joy.</summary>
sealed class FloorSign : Component, IPointerClick
{
    const float X = 1822, Reach = 1, PerGuest = 0.12f;

    /// <summary>The heights of each storey's sign and ceiling, from the ground floor up, in the picture's pixels.</summary>
    static readonly (float Y, float Ceiling)[] storeys = [(870, 800), (705, 634), (538, 468), (373, 302), (217, 0)];

    public required int Storey { get; init; }
    public required Lift Lift { get; init; }

    public static void AddAll(Node house, Lift lift)
    {
        for (var i = 0; i < storeys.Length; i++)
        {
            var node = house.Add($"Sign {i + 1}", MenuArt.Place(X, storeys[i].Y));
            node.Add(new BoxCollider(Reach, Reach) { IsTrigger = true });
            node.Add(new FloorSign { Storey = i, Lift = lift });
        }
    }

    public void OnPointerClick(PointerEvent e)
    {
        AudioController.PlaySound("elevator-bell");
        Particles.Show(Effects.Stars, Node.WorldPosition);
        Lift.Call(Storey);
        var (floor, ceiling) = (Storey == 0 ? float.PositiveInfinity : storeys[Storey - 1].Ceiling, storeys[Storey].Ceiling);
        var guests = Node.Parent!.AllBelow<MenuVisitor>().Where(visitor => visitor.Guest.Y > ceiling && visitor.Guest.Y <= floor)
            .OrderByDescending(visitor => visitor.Guest.X).ToArray();
        for (var i = 0; i < guests.Length; i++) this.Invoke(guests[i].Jump, i * PerGuest);
    }
}
