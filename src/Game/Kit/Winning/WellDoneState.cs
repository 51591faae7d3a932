namespace Game.Kit.Winning;

/// <summary>What a panel says: its middle star or prize, and a praise, one of several.</summary>
public abstract class WellDoneYouWinBaseState(string middle, string inscription, params string[] sounds)
{
    /// <summary>The key of its text.</summary>
    public string Inscription => inscription;

    /// <summary>The picture between the two stars.</summary>
    public string Middle => middle;

    public PlayingSound Praise() => AudioController.PlaySound(Chance.Pick(sounds), StreamGroup.VOICE);
}

/// <summary>The game is finished.</summary>
public sealed class WellDoneState() : WellDoneYouWinBaseState("ui/win/star", "well_done", "well-done-1", "well-done-2");

/// <summary>The player has beaten somebody.</summary>
public sealed class YouWinState() : WellDoneYouWinBaseState("icons/trophy", "you_win", "you-win-1", "you-win-2");
