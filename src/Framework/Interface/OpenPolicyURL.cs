namespace Ovra;

/// <summary>Opens the privacy policy or the terms of use when it is tapped. Without an address, it is hidden.</summary>
public sealed class OpenPolicyURL(bool openTermsOfUse) : OpenURL("")
{
    protected override string GetURL() =>
        openTermsOfUse ? OvraSettings.settings.android_terms_url : OvraSettings.settings.android_policy_url;

    protected override void OnCreate()
    {
        if (GetURL() == "") Node.Active = false;
    }
}
