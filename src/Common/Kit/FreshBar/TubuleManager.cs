namespace Common.Kit.FreshBar;

/// <summary>A panel of straws. Each straw that is dropped on the cup replaces the one before, until the child confirms.</summary>
sealed class TubuleManager : Component
{
    public const int Straws = 6;

    const float TimeToShowButton = 2;

    PullPanel panel = null!;
    ApplyButton apply = null!;
    DragZoneObject cup = null!;
    Fresh bottle = null!;
    bool isOver, isServed;

    /// <summary>Called when the child has confirmed.</summary>
    public event Action? IsFinished;

    /// <param name="art">The art that has the straws.</param>
    public static TubuleManager AddTo(Node canvas, Fresh bottle, StageArt art)
    {
        ChoiceItem[] straws = [.. Enumerable.Range(0, Straws).Select(i => new ChoiceItem(i, art[$"button-straw-{i}"]))];
        var panel = PullPanel.AddTo(canvas, straws, size: 2.4f, name: "Straws");
        return canvas.Add(new TubuleManager
        {
            panel = panel, apply = ApplyButton.AddTo(canvas, "StrawsApply"), bottle = bottle,
            cup = DragZoneObject.AddTo(bottle.Node, Fresh.Middle, Fresh.MakeTouchArea()),
        });
    }

    public void Init(float wait) => Run(async () =>
    {
        await Delay.Seconds(wait);
        apply.OnClicked += Apply;
        apply.ShowByTimer(TimeToShowButton);
        var hints = DefaultHintService.Of(Node);
        hints.StartPullHint(panel, cup);
        while (!isOver)
        {
            var straw = await panel.Bring([cup], whenLetGo: true);
            straw.Node.Destroy();
            if (isServed) return;
            AudioController.PlaySound("sfx_insert_tube");
            bottle.ChangeTubule(straw.Id);
            panel.Mark(straw.Id);
            if (isOver) Serve();
            else hints.StartButtonHint(apply.Node);
        }
    });

    /// <summary>A straw that still flies to the cup is the one that the child has chosen.</summary>
    void Apply()
    {
        apply.OnClicked -= Apply;
        isOver = true;
        DefaultHintService.Of(Node).CancelHint();
        panel.Hide();
        apply.Hide();
        if (!panel.IsFlying) Serve();
    }

    void Serve()
    {
        isServed = true;
        bottle.InitTubule();
        IsFinished?.Invoke();
    }
}
