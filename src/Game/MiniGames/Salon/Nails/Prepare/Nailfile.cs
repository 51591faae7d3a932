namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>The nail file leans to the side on which it is held, and lies straight on the tray.</summary>
sealed class Nailfile : Component
{
    const float Lean = 50, Middle = 1, Quickness = 10;

    DragNDrop2D item = null!;
    float goal;

    protected override void OnCreate() => item = Node.Require<DragNDrop2D>();

    protected override void OnUpdate()
    {
        if (!item.IsDragged) goal = 0;
        else if (Node.WorldPosition.X < -Middle) goal = -Lean;
        else if (Node.WorldPosition.X >= Middle) goal = Lean;
        Node.Rotation += (goal - Node.Rotation) * MathF.Min(1, Time.Delta * Quickness);
    }
}
