namespace Ovra;

/// <summary>Sound settings for the hidden menu.</summary>
public static class AudioCoreBridge
{
    public static void ChangeHandleTimeScaleForAudio(bool handle)
    {
        foreach (var group in AudioControllerBase.GetGroups()) group.HandleTimeScale = handle;
    }
}
