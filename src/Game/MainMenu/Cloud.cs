namespace Game.MainMenu;

/// <summary>Drifts across the sky and comes back from the other side.</summary>
sealed class Cloud : Component
{
    const float Edge = 15;

    readonly float speed = Chance.Range(0.06f, 0.14f);

    protected override void OnUpdate()
    {
        Node.X += speed * Time.Delta;
        if (Node.X > Edge) Node.X = -Edge;
    }
}
