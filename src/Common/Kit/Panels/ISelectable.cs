namespace Common.Kit.Panels;

/// <summary>A view that shows whether something is chosen.</summary>
public interface ISelectable
{
    bool IsSelected { get; }

    void SetSelected(bool value);
}
