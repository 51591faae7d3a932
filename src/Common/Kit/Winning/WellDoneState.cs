namespace Common.Kit.Winning;

/// <summary>What the win panel shows and says: its middle picture, its text, and a random praise.</summary>
public abstract class WellDoneYouWinBaseState(string middle, string inscription, params string[] sounds)
{
    /// <summary>The key of the panel's text.</summary>
    public string Inscription => inscription;

    /// <summary>The picture between the panel's two stars.</summary>
    public string Middle => middle;

    public PlayingSound Praise() => AudioController.PlaySound(Chance.Pick(sounds), StreamGroup.VOICE);
}

/// <summary>The end of a game that is simply finished.</summary>
public sealed class WellDoneState() : WellDoneYouWinBaseState("ui/win/star", "well_done", "well-done-1", "well-done-2");

/// <summary>The end of a game in which the player has beaten somebody.</summary>
public sealed class YouWinState() : WellDoneYouWinBaseState("icons/trophy", "you_win", "you-win-1", "you-win-2");
