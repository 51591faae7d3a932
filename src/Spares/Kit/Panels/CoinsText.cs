namespace Spares.Kit.Panels;

/// <summary>Writes amounts of coins, with the word for them in the player's language.</summary>
public sealed class CoinsText(params (int coinAmount, Label text)[] localizedMoneyTexts) : Component
{
    protected override void OnEnable()
    {
        LocalizationManager.OnLanguageLoaded += Write;
        Write(LocalizationManager.GetLanguage());
    }

    protected override void OnDisable() => LocalizationManager.OnLanguageLoaded -= Write;

    void Write(Languages.Language language)
    {
        var word = LocalizationManager.GetString("S2-Coins");
        foreach (var (amount, text) in localizedMoneyTexts) text.Text = $"{amount} {word}";
    }
}
