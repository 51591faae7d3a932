namespace Tests.Engine.Hosts;

public class MouseButtonsTests
{
    /// <summary>Each letter is a button: a large one comes down, a small one leaves. Below it, # shows a pressed pointer.</summary>
    [Theory]
    [InlineData("Ll Rr Mm",
                "#. #. #.")]
    [InlineData("LRlr LRrl RLlr RLrl RMrm",
                "##.. ###. ##.. ###. ##..")]
    [InlineData("LRrRrl R Ll Ll r Ll",
                "#####. # #. #. . #.")]
    public void Several_buttons_are_one_finger_and_the_left_one_decides(string buttons, string pointer)
    {
        var host = Stage.Start();
        var mouse = new MouseButtons();
        Assert.Equal(pointer, string.Concat(buttons.Select(Follow)));

        char Follow(char letter)
        {
            if (letter == ' ') return letter;
            var button = 1 + "LMR".IndexOf(char.ToUpper(letter));
            if (char.IsUpper(letter) && mouse.Press(button)) Pointer.Press(Screen.Size / 2);
            if (char.IsLower(letter) && mouse.Release(button)) Pointer.Release(Screen.Size / 2);
            host.Run(0.5f);
            return Pointer.IsDown ? '#' : '.';
        }
    }

    /// <summary>At > the mouse goes to another program, and at * its buttons are forgotten. Below, ? shows when nobody is sure.</summary>
    [Theory]
    [InlineData(">Ll>Ll",
                "......")]
    [InlineData("L>l>L>Rl",
                ".?...??.")]
    [InlineData("L>*>Ll*",
                ".????..")]
    public void A_pressed_mouse_that_leaves_is_uncertain_until_a_release_is_reported(string events, string doubt)
    {
        var mouse = new MouseButtons();
        Assert.Equal(doubt, string.Concat(events.Select(Follow)));

        char Follow(char letter)
        {
            if (letter == '>') mouse.Doubt();
            else if (letter == '*') mouse.Forget();
            else if (char.IsUpper(letter)) mouse.Press("LMR".IndexOf(letter) + 1);
            else mouse.Release("lmr".IndexOf(letter) + 1);
            return mouse.AreUnsure ? '?' : '.';
        }
    }
}
