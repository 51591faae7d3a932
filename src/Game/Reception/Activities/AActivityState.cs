namespace Game.Reception.Activities;

/// <summary>What a doll does with a thing, or when the thing is taken away.</summary>
public interface IActivityState
{
    void Play(Activity item);
    void StopPlay();
}

/// <summary>What a doll does on a place, or when it leaves.</summary>
public interface ITakerState
{
    void Play(ActivityTaker place);
    void StopPlay();

    /// <summary>Something came between, such as a thing that the doll was given: it goes on with what it did here.</summary>
    void Resume() { }
}
