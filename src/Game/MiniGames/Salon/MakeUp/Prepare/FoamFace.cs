/*
 * Works twice on the one foam of the table: the soap makes it grow, then the napkin takes it away.
 * Both passes use the same radius and count as enough at 0.9. The napkin is brought only after the
 * soap's process has been filled.
 */
namespace Game.MiniGames.Salon.MakeUp.Prepare;

/// <summary>Lets the child soap a beard of foam onto the doll, and wipe it off again.</summary>
sealed class FoamFace(Table table) : MakeupStep(table, MakeupSign.Foam, lesson: 1)
{
    const float Radius = 0.75f;

    protected override async Task Work()
    {
        var soap = await Bring(1);
        Client.CloseEyesFor(soap.Require<Sponge>());
        await Fill(soap.Add(new FoamProcessModel(Table.Foam, soap.Require<Sponge>(), grows: true, Radius, "sfx_apply_soap", enough: 0.9f)));
        Client.React("joy");
        Lesson.StopTutorial();
        Lesson.StartTutorial(2);
        await Delay.Seconds(0.5f);
        var napkin = await Bring(2);
        Client.CloseEyesFor(napkin.Require<Sponge>());
        await Fill(napkin.Add(new FoamProcessModel(Table.Foam, napkin.Require<Sponge>(), grows: false, Radius,
            "sfx_wiping_napkin", enough: 0.9f)));
        Client.React("joy", ExclamationType.THOUGHTFUL);
        Pass();
    }
}
