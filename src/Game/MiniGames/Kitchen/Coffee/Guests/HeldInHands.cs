namespace Game.MiniGames.Kitchen.Coffee.Guests;

/// <summary>Keeps its node half way between a doll's hands.</summary>
sealed class HeldInHands(Skeleton doll) : Component
{
    protected override void OnLateUpdate() => Follow();

    public void Follow()
    {
        if (doll.Shown("hand_near") is var (_, near) && doll.Shown("hand_far") is var (_, far))
            Node.WorldPosition = (near.Translation + far.Translation) / 2;
    }
}
