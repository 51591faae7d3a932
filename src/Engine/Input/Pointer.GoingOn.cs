namespace Engine.Input;

/// <summary>
/// What a finger means that stays down after its work. For a child, to bring the cape and to go on with soap and napkin is one movement.
/// </summary>
public static partial class Pointer
{
    /// <summary>
    /// The seconds for which a child sees a tool before the finger that goes on takes it, and within which most fingers lift after their
    /// work.
    /// </summary>
    const float Seen = 0.6f;

    /// <summary>When the finger was set free last; null while it still does that for which it came down.</summary>
    static double? freed;

    /// <summary>Whether the finger is still down after it has done its work.</summary>
    public static bool WasFreed => IsDown && freed != null;

    /// <summary>
    /// True while such a finger moves on: it may take what it reaches, as a new press would. One that rests begins nothing.
    /// </summary>
    public static bool GoesOn => WasFreed && !IsHolding && !IsOnInterface && Time.RealNow - freed > Seen && rest.Time > freed && !HasLain(Resting)
        && Interface.Interface.Touched(Position) == null;

    /// <summary>
    /// Whether the child does something with its finger. One that holds nothing waits for help if it lies still, and also if it has done its
    /// work and moves on in vain.
    /// </summary>
    public static bool IsBusy => IsDown && (IsHolding || !HasLain(WasFreed ? Resting : Asleep) && !(Time.RealNow - freed > Asleep));

    /// <summary>Whether the press is, up to now, only a tap where nothing answers.</summary>
    public static bool IsInVain => !HasMet && !IsHolding && freed == null && Reach < LongestSlip;

    /// <summary>Whether the press has met something that answers. Who finds a use for it without pointer events sets it.</summary>
    public static bool HasMet { get; set; }

    static bool HasLain(float seconds) => Time.RealNow - rest.Time > seconds;

    /// <summary>
    /// Whether such a finger may take a thing that has been there since that <see cref="Time.RealNow"/>, so that the child has seen it.
    /// </summary>
    public static bool GoesOnTo(double since) => Time.RealNow - since > Seen && GoesOn;

    /// <summary>Tells that the press has done what it was for: what it held has arrived, or there is enough of it.</summary>
    public static void SetFree()
    {
        if (IsDown) (IsHolding, IsPinchable, freed) = (false, false, Time.RealNow);
    }
}
