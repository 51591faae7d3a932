/*
 * Applies the stages of the day to the floor in a circle, one for each press of the button.
 * OnStart puts the saved stage in place at once, while ToggleTimeChange leads to the next one by
 * tweens that run side by side. Both work on nextStage, which is the stage being applied until
 * SetNextStage moves it on to the one that the next press brings. The list of stages must not be
 * empty.
 */
namespace Game.Reception.Roof.Day;

/// <summary>Leads the whole floor from one time of the day to the next, and remembers the last one for the next visit.</summary>
public sealed class DayTimeChangeService(DayTimeChangeUIMediator ui, params IReadOnlyList<DayTimeBlendStage> stages) : Component
{
    public const string LastSavedDaytimeKey = "prefs_last_saved_daytime";

    readonly DayTimeBlendingService blending = new();
    DayTimeBlendStage nextStage = stages[0];

    protected override void OnEnable() => ui.DayTimeButton.Clicked += OnClick;

    protected override void OnDisable() => ui.DayTimeButton.Clicked -= OnClick;

    protected override void OnStart()
    {
        var saved = Preferences.GetString(LastSavedDaytimeKey, stages[0].Name);
        // A stored name that matches no stage falls back to the first one, so renaming a stage
        // makes its players start there.
        nextStage = stages.FirstOrDefault(stage => stage.Name == saved) ?? stages[0];
        foreach (var (renderer, color) in nextStage.BlendingColors) renderer.Tint = color;
        SwitchParticles();
        foreach (var sprite in nextStage.BlendingSprites) blending.BlendImmediate(sprite);
        foreach (var (thing, place) in nextStage.BlendingMovings) thing.Position = place;
        nextStage.CallbackOnBlendStart?.Invoke();
        SaveNextStage();
        SetNextStage();
    }

    void OnClick() => Run(ToggleTimeChange);

    public async Task ToggleTimeChange()
    {
        // Saved before the tweens run, so leaving halfway through still brings the new stage at
        // the next visit.
        SaveNextStage();
        var change = new Sequence().BoundTo(Node);
        foreach (var color in nextStage.BlendingColors) change.Join(BlendColor(color));
        foreach (var sprite in nextStage.BlendingSprites)
            change.Join(blending.DoBlending(sprite, FloorRoofGameplayIndents.DayNightChangeTime));
        foreach (var moving in nextStage.BlendingMovings) change.Join(BlendMoving(moving));
        SwitchParticles();
        nextStage.CallbackOnBlendStart?.Invoke();
        // nextStage stays on the current stage until the tweens end, so a press in between would
        // start the same change again; SetNextStage unblocks the button.
        ui.BlockButton();
        await change;
        SetNextStage();
    }

    void SaveNextStage() => Preferences.SetString(LastSavedDaytimeKey, nextStage.Name);

    void SetNextStage()
    {
        nextStage = stages.GetNextOrFirst(nextStage);
        ui.UnblockButton();
        ui.ChangeButtonIcon(nextStage.ButtonIcon);
    }

    void SwitchParticles()
    {
        foreach (var (particles, play) in nextStage.BlendingParticles)
        {
            if (play) particles.Play();
            else particles.Stop();
        }
    }

    static Tween BlendColor(SpriteRendererSwitchSettings settings) =>
        settings.SpriteRenderer.TintTo(settings.BlendColor, FloorRoofGameplayIndents.DayNightChangeTime).With(Ease.InOutSine);

    static Tween BlendMoving(MovingBlendingSettings settings) =>
        settings.Object.MoveLocalTo(settings.Position, FloorRoofGameplayIndents.DayNightChangeTime).With(Ease.InOutSine);
}
