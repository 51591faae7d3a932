using Game.Reception.Activities;

namespace Game.Reception.Hub;

public sealed partial class HitChecker
{
    /// <summary>Lets each of quick taps count on the floor's toys, which are <see cref="IQuickTaps"/>. It belongs on the scene's root.</summary>
    public sealed class Toys : Component, IQuickTaps
    {
        bool IQuickTaps.TakesQuickTaps(Vector2 screen)
        {
            var found = Physics.At(GetScreen.FindCamera().ToWorld(screen), TapLayers);
            if (Best<IDragHitPriority>(found, thing => thing.HitIndexDrag) is MovableActivity { LetsTapsThrough: false }) return false;
            return Best<ITapIndexPrioryty.IPointerClickHandler>(found, thing => thing.HitIndexTap) is IQuickTaps toy
                && toy.TakesQuickTaps(screen);
        }
    }
}
