namespace Spares.Kit.Panels;

/// <summary>Switches everything below its node together: all canvases, or whether their groups react to touches.</summary>
public sealed class CanvasGroupComponent : Component
{
    Canvas[] canvases = [];
    AlphaGroup[] canvasGroups = [];

    protected override void OnCreate() => GetAllChildCanvases();

    /// <summary>Takes up what has come since, also what is hidden.</summary>
    public void GetAllChildCanvases() => (canvases, canvasGroups) = ([.. Node.AllBelow<Canvas>()], [.. Node.AllBelow<AlphaGroup>()]);

    public void SetActiveAllCanvases(bool isActive)
    {
        foreach (var canvas in canvases) canvas.Enabled = isActive;
    }

    public void SetInteractableAllCanvasGroup(bool isInteractable)
    {
        foreach (var group in canvasGroups) group.Interactable = isInteractable;
    }
}
