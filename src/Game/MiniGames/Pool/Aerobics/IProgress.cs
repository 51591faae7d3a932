namespace Game.MiniGames.Pool.Aerobics;

/// <summary>A display of a bubble's remaining time.</summary>
interface IProgress
{
    /// <summary>The share of the time that is left, from 1 to 0.</summary>
    float Progress { set; }
}
