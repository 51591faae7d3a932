namespace Game.MiniGames.Salon.Nails.Hand;

/// <summary>The doll's hand on the towel, in her own skin, with its five nails.</summary>
sealed class HandAndNailController : Component
{
    /// <summary>The hand's scale.</summary>
    const float Size = 1.15f;

    static readonly string[] tones = ["white", "light", "middle", "brown", "dark"];

    /// <summary>The place of the wrist, on which the hand's node stands.</summary>
    static readonly Vector2 wrist = new(0, -10.77f);

    /// <summary>The framing of the whole hand, on every shape of screen.</summary>
    public static readonly ActionCameraPreset View = ActionCameraPreset.Around(default, new(26.4f, 17.6f));

    /// <summary>The framing with all nails in the middle, so that none is hidden beside the win panel.</summary>
    public static readonly ActionCameraPreset Admired = ActionCameraPreset.Around(new(-0.9f, 0), new(26.4f, 17.6f));

    /// <summary>The area of the desk's pictures.</summary>
    public static readonly Box Desk = Box.Around(default, new(40, 20));

    public static StageArt Art { get; } = new("minigames/salon/nails");

    public IReadOnlyList<Nail> listNails { get; private set; } = [];

    /// <summary>The skin tone of the doll who is served, as a number of the pictures.</summary>
    public static int Tone { get; private set; }

    public static HandAndNailController AddTo(Node root)
    {
        var doll = MainGameController.Instance?.currentDollSkin ?? 0;
        var (_, tone) = SkinNames.Read(SaveManager.GetSkinVariant(doll)[LookEntry.Body]);
        Tone = Math.Max(0, Array.IndexOf(tones, tone));
        var picture = $"hand-{Tone}";
        PutDesk(root);
        var hand = root.Add("Wrist", wrist).Add("Hand");
        hand.Scale = new(Size);
        Art.Put(hand, picture);
        var nails = hand.Add("Nails");
        var (places, tilts) = (Art.Points(picture, "nails"), ArtPoints.All(Art[picture], "tilts"));
        return hand.Add(new HandAndNailController
        {
            listNails = [.. places.Select((place, i) =>
            Nail.AddTo(nails, i, place, -tilts[i].X, tilts[i].Y))]
        });
    }

    /// <summary>Adds the desk, with petals that drift round in the bowl, and the shadow of a palm leaf in the wind.</summary>
    static void PutDesk(Node root)
    {
        var desk = Art.Put(root, "desk", order: -100).Node;
        desk.Scale = new(2);
        Art.Put(desk, "petals", Art.Point("desk", "bowl"), -99).Node.TurnBy(-360, 50).With(Ease.Linear).Loop();
        var palm = Art.Put(desk, "palm-shade", Art.Point("desk", "shade"), -98).Node;
        palm.MoveLocalTo(palm.Position + new Vector2(0.2f, -0.08f), 3.4f).BackAndForth();
    }

    /// <summary>Turns and moves the hand until a nail lies upright at a place of the desk.</summary>
    public async Task RotateHand(int index, Vector2 to)
    {
        var nail = listNails[index].Node;
        var turn = -nail.Rotation;
        Node.TurnTo(turn, 0.5f).With(Ease.InOutSine);
        await Node.MoveTo(to - (nail.Position * Size).Turned(turn), 1).With(Ease.InOutSine);
    }

    public async Task BackHand(float seconds = 1)
    {
        Node.TurnTo(0, seconds).With(Ease.InOutSine);
        await Node.MoveLocalTo(default, seconds).With(Ease.InOutSine);
    }
}
