using System.Net.NetworkInformation;
using static Ovra.Languages;

namespace Ovra;

public enum NetworkReachability { NotReachable = 0, ViaMobileData = 1, ViaLocalNetwork = 2 }

/// <summary>Whether there is a net to load from, and whether it may be used: the one of a mobile phone can be dear.</summary>
public static class NetworkReachabilityHandler
{
    static double askedAt = double.NegativeInfinity;
    static NetworkReachability answer;

    static NetworkReachabilityHandler() => World.RunEnded += () =>
        (Ask, isUseWiFiOnly, askedAt) = (AskComputer, false, double.NegativeInfinity);

    /// <summary>Tests, and developers who try it, answer in its place.</summary>
    public static Func<NetworkReachability> Ask { get; set; } = AskComputer;

    public static bool IsReachable => Ask() != NetworkReachability.NotReachable;

    /// <summary>The player's choice, until the game ends.</summary>
    public static bool isUseWiFiOnly { get; set; }

    static bool IsAllowed => Ask() is var net
        && (net == NetworkReachability.ViaLocalNetwork || (net == NetworkReachability.ViaMobileData && !isUseWiFiOnly));

    static bool IsRussian => GetLanguage() == Language.Russian;

    public static string LangTextWaitNetworcConnection => IsRussian ? "Ожидание сетевого подключения" : "Waiting for network connection";

    /// <summary>It takes the computer a while to answer, and the net rarely changes within a second.</summary>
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

    /// <summary>Waits until there is a net that may be used, with a panel that says so, or asks about the mobile one.</summary>
    /// <param name="IsStillWaitReachable">False ends the wait; without it only the net does.</param>
    /// <param name="isDisplayDialog">False hides the panel; without it, it is always shown.</param>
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

    /// <summary>Who declines, or takes the tick away, loads over the mobile net from now on.</summary>
    static WarningPanel AskForWiFi()
    {
        var panel = WarningPanel.Show(IsRussian ? "Рекомендуется использовать только сеть WiFi" : "Recommended to use WiFi only",
            layer_above_fade: true)
            .SetToggle(IsRussian ? "Использовать WiFi сеть" : "Using WiFi only");
        return panel.OnAccept(() => isUseWiFiOnly = panel.TryGetToggleValue(out var only) && only).OnCancel(() => isUseWiFiOnly = false);
    }
}
