namespace Game.Reception.Hub.Transition;

/// <summary>A dish to choose. The kitchen reads which one it was.</summary>
public sealed class TransitionSavePickDish : Component
{
    public const string DishKey = "DishKey";

    const float Delay = 0.5f;

    public required DishType type { get; init; }
    public required Scenes scene { get; init; }

    public void SaveChoise()
    {
        Preferences.SetInt(DishKey, (int)type);
        TransitionSceneController.Instance!.Leave(scene, Delay);
    }
}
