namespace Game.MiniGames.Seasons.Sweets;

/// <summary>Lets the child choose a sweet, and leads it from coating to decoration and package.</summary>
sealed class SweetGame : StartGameManager
{
    const float FirstButtonDelay = 1.5f;

    /// <summary>The framing of the cake stand from near, with room for the panel.</summary>
    static readonly ActionCameraPreset close = new(new Box(new(-0.7f, -3.6f), new(7.7f, 3)));

    ItemsPanelContent content = null!;
    CompleteStepButton completeButton = null!;
    SweetVariant? current;
    SweetType sweet = SweetType.Fluid;

    public required EventKitchen Kitchen { get; init; }
    public required Plate Plate { get; init; }

    /// <summary>The cake stand that carries the sweet.</summary>
    public required Node Card { get; init; }

    protected override void OnCreate()
    {
        content = new(Kitchen);
        content.OnSucceededClick += Take;
        completeButton = CompleteStepButton.AddTo(Kitchen.Canvas);
        completeButton.OnClicked += Next;
    }

    protected override void SelectedCard(int id)
    {
        base.SelectedCard(id);
        current = Plate.SweetVariant = SweetVariant.AddTo(Card, id);
        current.Node.Add(new CircleCollider(2) { IsTrigger = true });
        current.Node.Add<PointerEventsObserver>().OnPointerEvent += Touch;
        Offer(SweetType.Fluid);
        completeButton.Show(FirstButtonDelay);
    }

    void Offer(SweetType type)
    {
        sweet = type;
        content.SetType(type);
        if (content.PickForHint() is { } item) DefaultHintService.Of(Node).StartTapHint(item);
    }

    void Take(SweetsItem item)
    {
        if (item.SweetsType == SweetType.Fluid) Plate.SelectedFluid(item);
        else current!.SelectAction(item);
        completeButton.ShowForce();
        DefaultHintService.Of(Node).StartButtonHint(completeButton.Node);
    }

    /// <summary>Lets a sweet that is tapped or pulled dip into the coating, as the button does.</summary>
    void Touch(PointerEventKind kind, PointerEvent e)
    {
        if (kind != PointerEventKind.Up || sweet != SweetType.Fluid || !completeButton.IsShown) return;
        if (Plate.IsFilled) Next();
        else current!.Node.DoJelly();
    }

    /// <summary>Goes on to the next step, because the child has confirmed its choice.</summary>
    void Next()
    {
        completeButton.Hide();
        DefaultHintService.Of(Node).CancelHint();
        if (sweet == SweetType.Fluid) Run(Dip);
        else if (sweet == SweetType.Decoration) Offer(SweetType.Package);
        else Finish();
    }

    async Task Dip()
    {
        content.Close();
        Ending.Hide();
        await current!.Cream(Plate);
        Kitchen.Camera.MoveByPreset(close);
        Offer(SweetType.Decoration);
    }

    public override void Finish()
    {
        content.Close();
        Card.MoveXTo(0, 1).With(Ease.InOutSine);
        Kitchen.ShowOff(new(new(-3.5f, -4.9f), new(3.5f, 2.8f)), new(0, 2.4f));
        base.Finish();
    }
}
