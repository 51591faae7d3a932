namespace Spares.Kit.Panels;

/// <summary>Switches all canvases below its node together, or whether their groups react to touches.</summary>
public sealed class CanvasGroupComponent : Component
{
    Canvas[] canvases = [];
    AlphaGroup[] canvasGroups = [];

    protected override void OnCreate() => GetAllChildCanvases();

    /// <summary>Reads the canvases and groups anew after some were added, also hidden ones.</summary>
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
