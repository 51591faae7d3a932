namespace Game.MiniGames.Fashion.Show.States;

/// <summary>One place of the show, with everything that stands there. The dolls in it are seen only while it is.</summary>
abstract class FashionShowState(FashionState fashionState, ActionCameraPreset actionCameraPreset) : Component
{
    protected static readonly ActionCameraPreset WholeStage = ActionCameraPreset.Around(default, new(14.4f, 10.8f));

    public FashionState fashionState { get; } = fashionState;

    /// <summary>How the place is seen first.</summary>
    public ActionCameraPreset actionCameraPreset { get; } = actionCameraPreset;
}
