namespace Game.MiniGames.Fashion.Show.States;

/// <summary>One place of the show, with everything that stands there. Its dolls are visible only while the place is.</summary>
abstract class FashionShowState(FashionState fashionState, ActionCameraPreset actionCameraPreset) : Component
{
    protected static readonly ActionCameraPreset WholeStage = ActionCameraPreset.Around(default, new(15.8f, 10.8f));

    public FashionState fashionState { get; } = fashionState;

    /// <summary>The first framing of the place.</summary>
    public ActionCameraPreset actionCameraPreset { get; } = actionCameraPreset;
}
