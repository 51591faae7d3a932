namespace Game.MainMenu;

/// <summary>Hops beside its friends, and barks with a jump when touched.</summary>
sealed class Dog : Component, IPointerClick, IQuickTaps
{
    Vector2 home;

    /// <summary>The area that can be touched reaches down to the ground when it jumps, so that a drumming finger doesn't lose it.</summary>
    protected override void OnCreate() => Node.Add(new BoxCollider(0.92f, 1.7f) { Offset = new(0, -0.5f), IsTrigger = true });

    protected override void OnStart()
    {
        home = Node.Position;
        Run(Play());
    }

    public void OnPointerClick(PointerEvent e) => Hop(0.5f, 3);

    IEnumerator Play()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(1.5f, 4f));
            yield return Hop(0.14f, Chance.Range(1, 4));
        }
    }

    Tween Hop(float height, int times)
    {
        AudioController.PlaySound("sfx_jumping_ball", volume_override: 0.4f);
        Node.KillTweens();
        return Node.JumpTo(home, height, times, 0.32f * times);
    }
}
