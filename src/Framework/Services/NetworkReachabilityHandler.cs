using System.Net.NetworkInformation;
using static Ovra.Languages;

namespace Ovra;

public enum NetworkReachability { NotReachable = 0, ViaMobileData = 1, ViaLocalNetwork = 2 }

/// <summary>Tells whether there is a network for downloads, and whether it may be used: a mobile one can be expensive.</summary>
public static class NetworkReachabilityHandler
{
    static double askedAt = double.NegativeInfinity;
    static NetworkReachability answer;

    /// <summary>Returns the state of the network. Tests, and developers who try it, can replace it.</summary>
    public static Func<NetworkReachability> Ask { get; set; } = AskComputer;

    public static bool IsReachable => Ask() != NetworkReachability.NotReachable;

    /// <summary>Whether the player allows downloads over Wi-Fi only; kept until the game ends.</summary>
    public static bool isUseWiFiOnly { get; set; }

    static bool IsAllowed => Ask() is var net
        && (net == NetworkReachability.ViaLocalNetwork || (net == NetworkReachability.ViaMobileData && !isUseWiFiOnly));

    static bool IsRussian => GetLanguage() == Language.Russian;

    public static string LangTextWaitNetworcConnection => IsRussian ? "Ожидание сетевого подключения" : "Waiting for network connection";

    /// <summary>Asks the computer, at most once a second: the answer takes a while and rarely changes.</summary>
    static NetworkReachability AskComputer()
    {
        if (Time.RealNow - askedAt is < 0 or > 1) (answer, askedAt) = (LookAround(), Time.RealNow);
        return answer;
    }

    static NetworkReachability LookAround()
    {
        if (!NetworkInterface.GetIsNetworkAvailable()) return NetworkReachability.NotReachable;
        var isMobile = NetworkInterface.GetAllNetworkInterfaces()
            .Where(net => net.OperationalStatus == OperationalStatus.Up
                && net.NetworkInterfaceType is not (NetworkInterfaceType.Loopback or NetworkInterfaceType.Tunnel))
            .All(net => net.NetworkInterfaceType is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2);
        return isMobile ? NetworkReachability.ViaMobileData : NetworkReachability.ViaLocalNetwork;
    }

    public static IEnumerator WaitAllowLoading() => WaitAllowLoading(null, null);

    /// <summary>Waits until there is a network that may be used. Meanwhile a panel says so, or asks about the mobile network.</summary>
    /// <param name="IsStillWaitReachable">Return false to end the wait; null: only the network ends it.</param>
    /// <param name="isDisplayDialog">Return false to hide the panel; null: it is always shown.</param>
    public static IEnumerator WaitAllowLoading(Func<bool>? IsStillWaitReachable, Func<bool>? isDisplayDialog)
    {
        var panel = new NetworkPanel();
        NetworkReachability? seen = null;
        while (!IsAllowed && IsStillWaitReachable?.Invoke() != false)
        {
            panel.Show(seen == Ask() && isDisplayDialog?.Invoke() != false);
            seen = Ask();
            yield return null;
        }
        panel.Show(false);
    }

    internal static WarningPanel AskOrWait() => Ask() == NetworkReachability.ViaMobileData
        ? AskForWiFi()
        : WarningPanel.Show(LangTextWaitNetworcConnection, layer_above_fade: true).SetEndlessProgress();

    /// <summary>
    /// Asks whether to wait for Wi-Fi. A player who declines, or removes the tick, allows downloads over the mobile network from then on.
    /// </summary>
    static WarningPanel AskForWiFi()
    {
        var panel = WarningPanel.Show(IsRussian ? "Рекомендуется использовать только сеть WiFi" : "Recommended to use WiFi only",
            layer_above_fade: true)
            .SetToggle(IsRussian ? "Использовать WiFi сеть" : "Using WiFi only");
        return panel.OnAccept(() => isUseWiFiOnly = panel.TryGetToggleValue(out var only) && only).OnCancel(() => isUseWiFiOnly = false);
    }
}
