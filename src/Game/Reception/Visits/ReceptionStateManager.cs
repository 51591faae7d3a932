namespace Game.Reception.Visits;

public enum ReceptionState
{
    /// <summary>Nobody is at the desk.</summary>
    None = 0,

    /// <summary>A visitor is at the desk, or on the way.</summary>
    ReceptionWait = 1,
}

/// <summary>Saves whether a visitor waits at the desk.</summary>
public sealed class ReceptionStateManager
{
    const string STATE_KEY = "ReceptionStateKey";

    ReceptionState receptionState = (ReceptionState)Preferences.GetInt(STATE_KEY);

    public ReceptionState ReceptionState { get => receptionState; set => SaveReceptionState(value); }

    public void SaveReceptionState(ReceptionState state)
    {
        receptionState = state;
        Preferences.SetInt(STATE_KEY, (int)state);
        Preferences.Save();
    }
}
