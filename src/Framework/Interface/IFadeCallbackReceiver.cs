/*
 * ServiceFade calls its registered receivers when a covering fade begins and when one has cleared.
 */
namespace Ovra;

public interface IFadeCallbackReceiver
{
    void OnScreenBeganToGetDark();

    void OnScreenBecameFullyVisible();
}
