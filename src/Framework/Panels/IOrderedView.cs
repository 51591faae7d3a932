namespace Ovra;

/// <summary>Something that must not be seen together with panels above it. See <see cref="OrderedViewsManager"/>.</summary>
public interface IOrderedView
{
    void OnVisibilityChanged(bool visible);
}
