namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>Lets a tool swing a little, again and again, while it waits to be taken.</summary>
sealed class IdleSwing : Component
{
    const float Degrees = 5, Seconds = 1, Pause = 5;

    DragNDrop2D item = null!;
    float rested = Pause;

    protected override void OnCreate() => item = Node.Require<DragNDrop2D>();

    protected override void OnUpdate()
    {
        if (item.IsDragged || !item.IsInteractable) rested = Pause - Seconds;
        else if ((rested += Time.Delta) > Pause)
        {
            rested = -Seconds;
            Node.PunchRotation(Degrees, Seconds);
        }
    }
}
