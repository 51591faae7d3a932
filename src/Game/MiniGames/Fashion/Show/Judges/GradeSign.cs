namespace Game.MiniGames.Fashion.Show.Judges;

/// <summary>A round sign on a stick, in the judge's hand.</summary>
sealed class GradeSign(Skeleton judge) : Component
{
    public const float UntilHandIsUp = 0.35f;
    const float Size = 0.74f;

    /// <summary>The sign leans away from the judge's head: upright, it would cover brims and ears.</summary>
    const float Turn = -18;

    Sprite grade = null!;

    protected override void OnPlaced()
    {
        if (grade != null) return;
        Node.Rotation = Turn;
        var art = FashionShowScene.Art;
        art.Put(Node, "sign", order: ShowDepth.Grade);
        grade = Node.Add("Grade", art.Point("sign", "face")).Add(new Sprite { SortingOrder = ShowDepth.Grade + 1 });
    }

    public void SetGrade(int value)
    {
        grade.Picture = Picture.Load(FashionShowScene.Art[$"grade-{value}"]);
        grade.Pivot = grade.Picture.Size / 2;
    }

    /// <summary>Lets the sign grow while the hand comes up with it. In the lap it would hide the judge's face.</summary>
    protected override void OnEnable()
    {
        Follow();
        Node.Scale = default;
        Node.ScaleTo(Size, 0.3f).With(Ease.OutBack).After(UntilHandIsUp);
    }

    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        if (judge.Shown("hand_far") is var (_, hand)) Node.WorldPosition = hand.Translation;
    }
}
