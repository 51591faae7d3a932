using Tests.Engine;

namespace Tests.Common.Kit;

/// <summary>Tests of a question that covers a thing to tap and a panel that Escape closes, too.</summary>
public class FadesAwayTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly FadesAway question;
    int taps, closed;

    public FadesAwayTests()
    {
        var behind = host.Scene.Root.AddCanvas("Behind").Node;
        behind.Add(new ClosesOnBack(() => closed++));
        behind.AddButton("ui/buttons/round-neutral", name: "Thing", clicked: () => taps++);
        var canvas = host.Scene.Root.AddCanvas("Question", order: 5).Node;
        question = canvas.Add<FadesAway>();
        canvas.AddCurtain(Color.Black);
        canvas.AddButton("ui/buttons/round-positive", position: new(0, -300), name: "Yes", clicked: () => question.Close());
        canvas.Add(new ClosesOnBack(() => question.Close()));
    }

    [Fact]
    public void What_lies_behind_a_question_answers_while_the_question_fades()
    {
        for (var i = 1; i <= 20; i++)
        {
            question.Open();
            host.Run(0.4f).Tap("Thing").Run(0.4f).Tap("Yes").Tap("Thing");
            Assert.Equal((i, true), (taps, question.Node.Active));
        }
        question.Open();
        host.Run(0.4f).Press(Key.Escape);
        Assert.Equal((0, false, true), (closed, question.IsOpen, question.Node.Active));
        host.Press(Key.Escape).Run(0.3f);
        Assert.Equal((1, false), (closed, question.Node.Active));
    }

    [Fact]
    public void A_question_that_is_asked_again_while_it_fades_stays_and_can_be_answered()
    {
        question.Close();
        host.Run(0.1f);
        question.Open();
        host.Run(0.4f).Tap("Thing").Run(0.1f);
        Assert.Equal((0, true, 1f), (taps, question.IsOpen, question.Node.Require<AlphaGroup>().Alpha));
        host.Run(0.4f).Tap("Yes").Run(0.3f);
        Assert.False(question.Node.Active);
    }
}
