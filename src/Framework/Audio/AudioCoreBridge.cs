namespace Ovra;

/// <summary>What the hidden menu changes in the sound.</summary>
public static class AudioCoreBridge
{
    public static void ChangeHandleTimeScaleForAudio(bool handle)
    {
        foreach (var group in AudioControllerBase.GetGroups()) group.HandleTimeScale = handle;
    }
}
