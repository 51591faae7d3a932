namespace Game.MiniGames.Kitchen.Coffee.Guests;

/// <summary>Keeps its node half way between a doll's hands, and shows the hands once more in front of what they hold.</summary>
sealed class HeldInHands(Skeleton doll) : Component
{
    Sprite near = null!, far = null!;

    /// <summary>Whether the hands hold the node's things. Only then are they drawn in front.</summary>
    public bool HoldsIt { get; set; }

    protected override void OnCreate() => (near, far) = (AddHand("hand_near"), AddHand("hand_far"));

    Sprite AddHand(string slot)
    {
        var hand = Node.Add(slot);
        hand.Add(new BoneFollower(doll, slot));
        return hand.Add(new Sprite { SortingOrder = CoffeeDepth.Hand, Enabled = false });
    }

    protected override void OnLateUpdate()
    {
        if (doll.Shown("hand_near") is not var (nearPicture, nearPlace) || doll.Shown("hand_far") is not var (farPicture, farPlace)) return;
        Node.WorldPosition = (nearPlace.Translation + farPlace.Translation) / 2;
        (near.Picture, near.Enabled) = (nearPicture, HoldsIt);
        (far.Picture, far.Enabled) = (farPicture, HoldsIt);
    }
}
