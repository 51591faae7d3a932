namespace Game.Reception.Hub;

/// <summary>The padlock over the doors: it takes the key, turns it, springs open and bursts into stars.</summary>
public sealed class ElevatorLock : Component
{
    const float Turn = 0.35f, Spring = 0.3f, Burst = 0.25f;

    /// <summary>The angle of the key in the hole, where it comes from the right, and the turn after which it hangs down.</summary>
    const float Inserted = -90, Turned = -90;

    /// <summary>Raised when nothing holds the doors any more.</summary>
    public event Action? onOpen;

    public required Particles glow { get; init; }
    public required Particles explosion { get; init; }
    public required Particles aura { get; init; }

    /// <summary>The picture of the padlock, with the bar that lies over the doors.</summary>
    public required Node openLockImage { get; init; }

    public required Node Shackle { get; init; }

    /// <summary>The key with its tip in the hole. It is hidden until the player has found it.</summary>
    public required Node Key { get; init; }

    public bool IsOpen { get; private set; }

    protected override void OnCreate() => Key.Active = false;

    /// <summary>Lets the key fly in from where it lay.</summary>
    public void TakeKey(Node from, float seconds)
    {
        var hole = Key.Position;
        Key.Active = true;
        (Key.WorldPosition, Key.WorldRotation) = (from.WorldPosition, from.WorldRotation);
        Key.JumpTo(hole, 1, 1, seconds);
        Key.TurnTo(Inserted, seconds);
    }

    public void OpenByTap()
    {
        IsOpen = true;
        Node.Require<Collider>().Enabled = false;
        AudioController.PlaySound("sfx_unlock_the_elevator");
        new Sequence()
            .Call(PlayGlow)
            .Append(Key.TurnBy(Turned, Turn).With(Ease.OutBack))
            .Append(Shackle.MoveBy(new(0, 0.22f), Spring).With(Ease.OutBack))
            .Join(Shackle.TurnTo(-28, Spring).With(Ease.OutBack))
            .Join(openLockImage.PunchScale(0.16f, Spring, vibrato: 2))
            .Call(PlayExplosion)
            .Append(openLockImage.ScaleTo(0, Burst).With(Ease.InBack))
            .Call(OpenEvent);
    }

    /// <summary>Removes the lock at once, as if it had never been there.</summary>
    public void OpenByLoad()
    {
        IsOpen = true;
        Node.Active = false;
    }

    /// <summary>Shakes the lock, because the key is missing.</summary>
    public void Rattle()
    {
        AudioController.PlaySound("sfx_button_wrong");
        openLockImage.PunchRotation(7, 0.45f, vibrato: 5);
    }

    void PlayGlow() => glow.Play();

    void PlayExplosion()
    {
        glow.Stop();
        explosion.Play();
        aura.Play();
    }

    void OpenEvent()
    {
        openLockImage.Active = false;
        onOpen?.Invoke();
    }
}
