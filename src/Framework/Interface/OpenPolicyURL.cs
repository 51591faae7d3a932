namespace Ovra;

/// <summary>A tap leads to the privacy policy or the terms of use. Without an address, there is nothing to tap.</summary>
public sealed class OpenPolicyURL(bool openTermsOfUse) : OpenURL("")
{
    protected override string GetURL() =>
        openTermsOfUse ? OvraSettings.settings.android_terms_url : OvraSettings.settings.android_policy_url;

    protected override void OnCreate()
    {
        if (GetURL() == "") Node.Active = false;
    }
}
