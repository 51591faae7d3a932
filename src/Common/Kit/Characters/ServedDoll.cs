namespace Common.Kit.Characters;

/// <summary>
/// The doll that the child has brought to a salon game, seen from close by. Things can be put on her head, and move with it.
/// </summary>
public abstract class ServedDoll : Component
{
    const float SmileSeconds = 1.4f;

    Node head = null!;

    public DollsSkinController Skin { get; private init; } = null!;
    public Skeleton Doll => Skin.Doll;

    /// <summary>The mood to which she returns after each reaction.</summary>
    public string Calm { get; private set; } = "";

    /// <param name="inTheWay">The parts of the look that are taken off for the time of the game.</param>
    protected static T Serve<T>(DollsSkinController doll, int[] inTheWay) where T : ServedDoll, new()
    {
        doll.HideSkin(inTheWay, hide: true);
        var served = doll.Node.Add(new T { Skin = doll });
        served.head = doll.Node.Add("Head");
        served.head.Add(new BoneFollower(doll.Doll, "head")).Follow();
        return served;
    }

    /// <summary>Adds a node that moves with her head.</summary>
    /// <param name="at">The place in pixels of her art from the middle of her chin, y downwards.</param>
    public Node On(Vector2 at, string name = "Place")
    {
        var place = head.Add(name);
        place.WorldPosition = Doll.BoneToWorld("head", at);
        place.WorldScale = Vector2.One;
        return place;
    }

    /// <summary>Shows a mood until the next one, and ends a reaction.</summary>
    public void Look(string mood) => Doll.Mood = Calm = mood;

    /// <summary>Shows a mood for a moment, with a sound if one is given.</summary>
    public void React(string mood, ExclamationType? says = null)
    {
        Run(Smile(mood));
        if (says is { } word) ExclamationPlayer.Play(word);
    }

    IEnumerator Smile(string mood)
    {
        Doll.Mood = mood;
        yield return Wait.Seconds(SmileSeconds);
        if (Doll.Mood == mood) Doll.Mood = Calm;
    }

    /// <summary>Lets her close her eyes whenever the child has this tool in the hand.</summary>
    public void CloseEyesFor(Sponge tool)
    {
        tool.startDrag += Close;
        tool.endDrag += Open;
        if (tool.IsHeld) Close();
        else Open();

        void Close() => Look("content");

        void Open()
        {
            if (Doll.Mood == Calm) Look("");
            else Calm = ""; // a reaction ends first
        }
    }

    protected void PutOnCape(string picture)
    {
        Cape.PutOn(Doll, picture);
        React("joy");
    }

    public void TakeOffCape() => Cape.TakeOff(Doll);
}
