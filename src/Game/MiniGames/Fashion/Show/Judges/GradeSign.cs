namespace Game.MiniGames.Fashion.Show.Judges;

/// <summary>A round sign on a stick, in the judge's hand.</summary>
sealed class GradeSign(Skeleton judge) : Component
{
    const float Size = 0.74f;

    Sprite grade = null!;

    protected override void OnPlaced()
    {
        if (grade != null) return;
        var art = FashionShowScene.Art;
        Node.Scale = new(Size);
        art.Put(Node, "sign", order: ShowDepth.Sign);
        grade = Node.Add("Grade", art.Point("sign", "face")).Add(new Sprite { SortingOrder = ShowDepth.Sign + 1 });
    }

    public void SetGrade(int value)
    {
        grade.Picture = Picture.Load(FashionShowScene.Art[$"grade-{value}"]);
        grade.Pivot = grade.Picture.Size / 2;
    }

    protected override void OnEnable() => Follow();

    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        if (judge.Shown("hand_far") is var (_, hand)) Node.WorldPosition = hand.Translation;
    }
}
