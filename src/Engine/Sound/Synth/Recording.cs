namespace Engine.Sound.Synth;

/// <summary>A recorded sound, brought to the loudness of the voices that the game makes.</summary>
sealed record Recording(string File) : Recipe
{
    public override float LoopLength => 0;

    public override Samples Make(Instruments instruments)
    {
        var sound = WavFile.Read(Assets.ReadBytes(File), File);
        if (sound.Left == sound.Right) Level.Set(Babble.Loudness, whole: false, sound.Left);
        else Level.Set(Babble.Loudness, whole: false, sound.Left, sound.Right);
        return sound;
    }
}
