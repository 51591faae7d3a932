/*
 * Assembles the settings dialogue and the corner button that opens it. AddSettings creates both,
 * then fills the panel's body from top to bottom: sound switches, languages, quality, and two
 * links along the lower edge. The other methods extend the node they build on, so their positions
 * count from that node. They lay out pictures and labels and hand them to components such as
 * LangButton, SlidingPanel and QualitySettingsMenu, which carry the behaviour.
 */
using static Ovra.Languages;

namespace Common.Infrastructure;

/// <summary>Builds the panel of the settings: sound, language and the quality of pictures.</summary>
public static class SettingsBuilding
{
    /// <summary>
    /// Ends with a slash, because the language's name is appended directly.
    /// </summary>
    const string Flags = "ui/flags/";
    static readonly Vector2 Size = new(1240, 860);

    /// <summary>
    /// Vibro has to stay last: AddSettings leaves out the last entry where the platform has no
    /// vibration. The symbol is the stem of two picture names, so "sound" leads to "sound-off" and
    /// "sound-on".
    /// </summary>
    static readonly (AudioToggle.Toggles Type, string Symbol)[] sounds =
    [
        (AudioToggle.Toggles.Sounds, "sound"), (AudioToggle.Toggles.Music, "music"),
        (AudioToggle.Toggles.FX, "effects"), (AudioToggle.Toggles.Voice, "voice"), (AudioToggle.Toggles.Vibro, "vibro"),
    ];

    extension(Node root)
    {
        /// <summary>Adds a button in an upper corner, and the panel that it opens.</summary>
        /// <param name="corner">The middle of the button, counted from the upper left or right corner.</param>
        public SettingsPanel AddSettings(Vector2? corner = null, Vector2 size = default)
        {
            // Without a corner, the button's middle lies 120 to the left of the upper right corner
            // and 126 below it.
            var place = corner ?? new(-120, -126);
            // The sign of X picks the corner: a positive X leads inwards from the left edge, a
            // negative one from the right. The canvas has order 1, so the panel with its order of
            // 100 covers the button when open.
            var opener = root.AddCanvas("SettingsCorner", 1)
                .Node.AddButton("ui/buttons/round-neutral", "ui/symbols/settings", position: place, size: size,
                at: place.X > 0 ? At.TopLeft : At.TopRight, name: "Settings");
            var panel = root.AddDialogue("SettingsPanel", Size,
                (body, dim) => new SettingsPanel { pannel = body, blocker = dim, contains_external_links = true });
            opener.Clicked += panel.OpenSettingsPannel;
            // The last switch is for vibration, which only phones have.
            var count = Vibration.IsAllowPlatform ? sounds.Length : sounds.Length - 1;
            // Spreads the switches evenly around the middle, 1000 / count apart. Five stand at
            // -400, -200, 0, 200 and 400; four at -375, -125, 125 and 375. Dividing by 2f keeps
            // the half step that an even count needs.
            for (var i = 0; i < count; i++)
                panel.pannel.AddAudioToggle(sounds[i].Type, sounds[i].Symbol, new((i - (count - 1) / 2f) * 1000 / count, 215));
            panel.pannel.AddLanguages(new(-375, -10));
            panel.pannel.AddQuality(new(0, -215));
            panel.pannel.AddPolicy("privacy_policy", openTermsOfUse: false, -260);
            panel.pannel.AddPolicy("terms_of_use", openTermsOfUse: true, 260);
            return panel;
        }
    }

    extension(Node canvas)
    {
        /// <summary>Adds a switch for one kind of sound, with a crossed-out symbol while it is off.</summary>
        public Toggle AddAudioToggle(AudioToggle.Toggles type, string symbol, Vector2 position)
        {
            var toggle = canvas.AddToggle("ui/buttons/round-neutral", $"ui/symbols/{symbol}-off", $"ui/symbols/{symbol}-on", position,
                name: type.ToString(), on: false);
            toggle.Node.Add(new AudioToggle(type));
            return toggle;
        }

        /// <summary>Adds the flag of the chosen language, out of which a list of the others slides.</summary>
        public void AddLanguages(Vector2 position)
        {
            // Shares its middle with the window below, so the list slides over the name of the
            // language.
            var name = canvas.AddLabel("", position + new Vector2(475, 0), 60, box: new(700, 100));
            var window = canvas.AddFrame("Languages", position + new Vector2(475, 0), new(800, 200)).Node;
            window.Add<FrameMask>();
            // The card's right edge is pinned to the window's left edge, so it starts wholly
            // outside the window, where the mask hides it until it slides in.
            var card = window.AddImage("ui/panels/card", size: new(780, 200), at: At.Left, name: "List");
            card.Frame.Pivot = At.Right;
            var list = card.Node.AddList("Scroll", new(700, 164), new(10, 6), isHorizontal: true, spacing: 36, rims: new(40, 6, 20, 6));
            list.Content.Node.Add<ToggleGroup>();
            foreach (var language in available_languages) list.Content.Node.AddLanguage(language);
            // Made before the button, whose click calls its ShowMenu.
            var slider = card.Node.Add(new SlidingPanel { scroller = list });

            var button = canvas.AddButton("ui/buttons/round-neutral", position: position, name: "Language", clicked: slider.ShowMenu);
            var flag = button.Face!.Node.AddImage(Flags + Language.English, size: new(128));
            flag.TakesTouches = false;
            flag.Node.Add(new LangButton(Flags) { parentSettings = button.Node, language_text = name });
        }

        void AddLanguage(Language language)
        {
            // A language without an icon gets no entry in the list.
            if (LangButton.GetIcon(Flags, language) is not { } icon) return;
            var flag = canvas.AddImage(icon, size: new(140), name: language.ToString());
            // Stays below half the list's spacing of 36, so that the touch areas of neighbours
            // don't meet.
            flag.TouchMargin = 12;
            // Reaches 35 beyond the flag on either side, which just fits into the spacing of 36.
            // It ignores touches, so it can't take those meant for the flag.
            var glow = flag.Node.AddImage("ui/buttons/selected-glow-round", size: new(210));
            glow.TakesTouches = false;
            flag.Node.Add(new Toggle { OnMark = glow.Node });
            flag.Node.Add(new LangToggle(language));
        }

        /// <summary>Adds the setting for the pictures' quality: a bar between a button for less and one for more.</summary>
        public void AddQuality(Vector2 position)
        {
            var (bar, fill) = canvas.AddLoadingBar(position, 520, name: "Quality");
            // Hangs on the right end of the fill, so it moves along as the fill changes its width.
            fill.Node.AddImage("ui/win/star", size: new(104), at: At.Right);
            var less = canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/arrow",
                position: position - new Vector2(375, 0), name: "Less");
            // Mirrors just the symbol, so the same arrow points the other way while the button's
            // face stays as it is.
            less.Face!.Node.Children[0].Scale = new(-1, 1);
            var more = canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/arrow",
                position: position + new Vector2(375, 0), name: "More");
            var name = canvas.AddLabel("", position - new Vector2(0, 92), 46, box: new(700, 60), name: "Quality name");
            // Comes last, because it is given the fill, the label and both buttons.
            bar.Add(new QualitySettingsMenu { fillProgress = fill, levelName = name, increaseLevel = more, decreaseLevel = less });
        }

        // The text is a key of the table, which also names the node. With x at -260 and 260 and a
        // width of 420, the two links leave a gap of 100 between them.
        void AddPolicy(string text, bool openTermsOfUse, float x)
        {
            var link = canvas.AddButton("ui/buttons/pill-neutral", text: LocalizationManager.GetString(text), position: new(x, 0),
                size: new(420, 130), at: At.Bottom, name: text);
            // The label already has its text in the present language; the key goes with it for
            // LanguageTextKey.
            link.Face!.Node.GetBelow<Label>()!.Node.Add(new LanguageTextKey { text_key = text });
            link.Node.Add(new OpenPolicyURL(openTermsOfUse));
        }
    }
}
