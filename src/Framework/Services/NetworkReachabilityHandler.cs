using System.Net.NetworkInformation;
using static Ovra.Languages;

namespace Ovra;

/// <summary>Whether there is a net to load from. A computer has one or has none; there is no dear mobile one to be asked about.</summary>
public static class NetworkReachabilityHandler
{
    static NetworkReachabilityHandler() => World.RunEnded += () => Ask = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>Tests answer in its place.</summary>
    internal static Func<bool> Ask { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    public static bool IsReachable => Ask();

    /// <summary>Only on a phone would it matter.</summary>
    public static bool isUseWiFiOnly { get; set; }

    public static string LangTextWaitNetworcConnection =>
        GetLanguage() == Language.Russian ? "Ожидание сетевого подключения" : "Waiting for network connection";

    public static IEnumerator WaitAllowLoading() => WaitAllowLoading(null, null);

    /// <summary>Waits until there is a net, with a panel that says so.</summary>
    /// <param name="IsStillWaitReachable">False ends the wait; without it only the net does.</param>
    /// <param name="isDisplayDialog">False hides the panel; without it, it is always shown.</param>
    public static IEnumerator WaitAllowLoading(Func<bool>? IsStillWaitReachable, Func<bool>? isDisplayDialog)
    {
        WarningPanel? panel = null;
        while (!IsReachable && IsStillWaitReachable?.Invoke() != false)
        {
            var isShown = isDisplayDialog?.Invoke() != false;
            if (!isShown) Hide();
            else panel ??= WarningPanel.Show(LangTextWaitNetworcConnection, layer_above_fade: true).SetEndlessProgress();
            yield return null;
        }
        Hide();

        void Hide()
        {
            panel?.HideMessage();
            panel = null;
        }
    }
}
