namespace Common.Characters.Moves;

/// <summary>A doll that is being dressed likes what it gets, and never says so twice in the same way.</summary>
public sealed class TestAnimationController : Component
{
    static readonly string[] _successSounds =
    [
        "ex_so_beautiful_0", "ex_so_beautiful_2", "ex_delight_2", "ex_delight_4", "ex_pleasure_1", "ex_pleasure_4",
        "ex_pleasure_5", "ex_pleasure_6",
    ];

    string _lastPlayedSound = "";

    public void OnSuccessPick()
    {
        AudioController.Release(StreamGroup.EXCLAMATIONS); // a child that tries on things quickly hears only one voice
        _lastPlayedSound = _successSounds.PickRandomExcluding(_lastPlayedSound)!;
        AudioController.PlaySound(_lastPlayedSound, StreamGroup.EXCLAMATIONS);
        Node.Require<PersonageAnimationController>().FunAnimationThenIdle(Feeling.Cheer, PersonagePosition.STAY);
    }
}
