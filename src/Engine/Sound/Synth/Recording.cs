namespace Engine.Sound.Synth;

/// <summary>A recorded sound, brought to the loudness of the voices that the game makes.</summary>
sealed record Recording(string File) : Recipe
{
    public override float LoopLength => 0;

    public override Samples Make(Instruments instruments)
    {
        var (left, right) = WavFile.Read(Assets.ReadBytes(File), File);
        if (left == right) Level.Set(Babble.Loudness, whole: false, left);
        else Level.Set(Babble.Loudness, whole: false, left, right);
        return new(left, right, loops: false);
    }
}
