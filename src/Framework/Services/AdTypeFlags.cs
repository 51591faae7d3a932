/*
 * Gives each kind one bit, so AdsInterop can mask sets.
 */
namespace Ovra;

/// <summary>Kinds of adverts.</summary>
[Flags]
public enum AdTypeFlags
{
    None = 0,
    Small = 1,
    Interstitial = 2,
    Rewarded = 4,
    AppOpen = 8,
    /// <summary>
    /// 1 + 2 + 4 + 8; a new kind must raise it.
    /// </summary>
    Everything = 15,
}
