namespace Common.Kit.Recipes;

/// <summary>
/// Shows a recipe's progress: its steps at the left edge, ticked off from the bottom up, and a bar for things that fill slowly. Both slide
/// in when they are needed.
/// </summary>
public sealed class DefaultUIService : Component
{
    const float Left = 104, MostHeight = 570, MostStep = 200, Ends = 75, SlideSeconds = 0.35f;

    /// <summary>Seconds for which the steps stay after a tick, so that the child sees it.</summary>
    const float LeavesAfter = 0.8f;

    const float FillPace = 14;

    static readonly Vector2 barShown = new(0, -96), barHidden = new(0, 120);

    StageIcon[] recipeIcons = [];
    Frame recipePanel = null!, progressBar = null!;
    Slider way = null!, progress = null!;
    Tween? panelSlide, barSlide;
    float filled;

    /// <param name="stages">
    /// The steps in their order, each with a value of the game's list of steps and a picture. If empty, there is only the bar.
    /// </param>
    public static DefaultUIService AddTo(Node canvas, params (Enum Stage, string Picture)[] stages)
    {
        var service = canvas.Add<DefaultUIService>();
        if (stages.Length > 0) service.BuildRecipe(stages);
        service.BuildProgress();
        return service;
    }

    void BuildRecipe((Enum Stage, string Picture)[] stages)
    {
        var step = Math.Min(MostStep, MostHeight / Math.Max(1, stages.Length - 1));
        var height = step * (stages.Length - 1);
        recipePanel = Node.AddFrame("Recipe", new(-Left, 0), new(144, height + 144), At.Left);
        way = recipePanel.Node.AddSlider("ui/progress/bar-frame", "ui/progress/bar-fill", length: height + 2 * Ends, name: "Way");
        foreach (var image in way.Node.AllBelow<Image>()) image.TakesTouches = false;
        recipeIcons = [.. stages.Select((stage, i) =>
            StageIcon.AddTo(recipePanel.Node, Convert.ToInt32(stage.Stage), stage.Picture, new(0, i * step - height / 2)))];
    }

    void BuildProgress()
    {
        progress = Node.AddSlider("ui/loading/bar-frame", "ui/loading/bar-fill", "ui/win/star", barHidden, 720, At.Top, "Progress");
        progressBar = progress.Node.Frame;
        foreach (var image in progress.Node.AllBelow<Image>()) image.TakesTouches = false;
    }

    public void ShowRecipePanel(bool show)
    {
        panelSlide?.Kill();
        panelSlide = recipePanel.MoveTo(new(show ? Left : -Left, 0), SlideSeconds).With(show ? Ease.OutBack : Ease.InQuad)
            .After(show ? 0 : LeavesAfter).InRealTime();
    }

    /// <summary>
    /// Ticks off a step, and fills the green way up to the next icon. A step that has several icons is ticked off one by one.
    /// </summary>
    public void SetIngredientAsPassed(Enum stage)
    {
        var passed = Find(stage);
        if (passed < 0) return;
        recipeIcons[passed].SetAsPassed();
        FillWay(passed, 1);
    }

    /// <summary>Fills a part of the green way to the next icon, for a step that takes several moves.</summary>
    public void FillToNextIngredient(Enum stage, float share)
    {
        var i = Find(stage);
        if (i >= 0) FillWay(i, share);
    }

    void FillWay(int i, float share)
    {
        float PlaceOf(int icon) => icon == recipeIcons.Length ? 1 : recipeIcons[icon].Node.Frame.Position.Y / way.Node.Frame.Size.Y + 0.5f;
        way.ValueTo(float.Lerp(PlaceOf(i), PlaceOf(i + 1), Math.Clamp(share, 0, 1)), 0.3f).InRealTime();
    }

    public void SetIngredientAsCurrentHandled(Enum stage)
    {
        var current = Find(stage);
        for (var i = 0; i < recipeIcons.Length; i++) recipeIcons[i].SetAsCurrentInteracted(i == current);
    }

    /// <summary>Returns the first icon of the step that isn't done; if all are done, the last one; -1 if there is none.</summary>
    int Find(Enum stage)
    {
        var id = Convert.ToInt32(stage);
        var next = Array.FindIndex(recipeIcons, icon => icon.Id == id && !icon.IsPassed);
        return next >= 0 ? next : Array.FindLastIndex(recipeIcons, icon => icon.Id == id);
    }

    /// <summary>Shows or hides the bar, which starts empty.</summary>
    public void ShowProgressBar(bool show)
    {
        if (show) progress.Value = filled = 0;
        barSlide?.Kill();
        barSlide = progressBar.MoveTo(show ? barShown : barHidden, SlideSeconds).With(show ? Ease.OutBack : Ease.InQuad).InRealTime();
    }

    /// <param name="fill">The new progress, from 0 to 1.</param>
    public void UpdateProgressFill(float fill) => filled = fill;

    /// <summary>Lets the bar glide to the new progress, even if a single stroke has done much.</summary>
    protected override void OnUpdate() => progress.Value += (filled - progress.Value) * (1 - MathF.Exp(-FillPace * Time.RealDelta));
}
