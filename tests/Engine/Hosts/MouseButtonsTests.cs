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
}
