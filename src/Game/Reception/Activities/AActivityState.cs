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

    /// <summary>True for a doll that can't be taken now, but comes when the player pulls at it, into the waiting hand.</summary>
    bool MayCome => false;

    void Come() { }

    /// <summary>
    /// Called when a thing that came between is over, such as one that the doll was given: the doll goes on with what it did here.
    /// </summary>
    void Resume() { }
}
