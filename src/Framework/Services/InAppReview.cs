namespace Ovra;

/// <summary>Asks for a review in a phone's store. A desktop has none: it goes on at once.</summary>
public static class InAppReview
{
    public static void Launch(Action? callback = null)
    {
        Log.Info("A review was asked for; there is no store here.");
        callback?.Invoke();
    }
}
