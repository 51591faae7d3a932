namespace Ovra;

/// <summary>A view that is hidden while panels lie above it. See <see cref="OrderedViewsManager"/>.</summary>
public interface IOrderedView
{
    void OnVisibilityChanged(bool visible);
}
