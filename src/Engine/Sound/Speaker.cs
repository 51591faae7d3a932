using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.Sound.Synth;
using SDL;
using static SDL.SDL3;

namespace Engine.Sound;

/// <summary>The computer's sound device. Without one the game runs on in silence; one that appears later is used from then on.</summary>
[Kept("The device is the same in every run.")]
static unsafe class Speaker
{
    static SDL_AudioStream* stream;

    public static bool IsOpen => stream != null;

    /// <summary>Opens the sound device, unless one is open: SDL itself moves on to the next device when one is pulled out.</summary>
    public static void Open()
    {
        if (IsOpen) return;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Samples.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, 0);
        if (IsOpen) SDL_ResumeAudioStreamDevice(stream);
        else Log.Info($"No sound device: {SDL_GetError()}");
    }

    public static void Close()
    {
        if (!IsOpen) return;
        SDL_DestroyAudioStream(stream);
        stream = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint data, SDL_AudioStream* stream, int bytes, int total)
    {
        const int most = 2048;
        var frames = stackalloc float[most];
        for (var left = bytes / sizeof(float) / 2 * 2; left > 0; left -= most)
        {
            var count = Math.Min(left, most);
            Sound.Mixer.Mix(new(frames, count));
            SDL_PutAudioStreamData(stream, (nint)frames, count * sizeof(float));
        }
    }
}
