namespace Brondelix.Content;

/// Texts of the folk along the kilns.
public sealed class KilnWords : Glossary
{
    protected override string Lines => """
        Kiln/Wakes | Is there a draught?\nNo? Then good evening. | Il y a un courant d'air ?\nNon ? Alors bonsoir. | Не сквозит?\nТогда добрый вечер. | すきま風はないね？\nなら、こんばんは。 | 찬바람 안 들어오지?\n그럼 안녕하신가. | 有穿堂风吗？没有？\n那就晚上好。 | 有穿堂風嗎？沒有？\n那，你好啊。
        Kiln/Salute | Good evening, sir! | Bonsoir, monsieur ! | Добрый вечер, сударь! | こんばんは、だんな！ | 안녕하십니까, 나리! | 晚上好，老爷！ | 老爺好！
        Kiln/Bridge | Both plates, please!\nI'm not looking down. | Les deux plaques, s'il te plaît !\nJe ne regarde pas en bas. | На обе плиты, пожалуйста!\nВниз я не смотрю. | 板を両方おさえて！\n下は見ないからね。 | 발판 두 개 다 눌러 주게!\n난 아래는 안 볼 걸세. | 请压住两块踏板！\n我可不往下看。 | 請壓住兩塊踏板！\n我可不往下看。
        Kiln/Planks | Is it over? | C'est fini ? | Уже всё? | もう終わった？ | 이제 다 건넜나? | 走完了吗？ | 走完了嗎？
        Kiln/Draught | It's draughty!\nShut the window first. | Ça souffle !\nFerme d'abord la fenêtre. | Сквозняк!\nСначала закрой окно. | すきま風だ！\n先にまどをしめてね。 | 찬바람이다!\n창문부터 닫아 주게. | 有穿堂风！\n先把窗户关上吧。 | 有穿堂風！\n先把窗戶關上吧。
        """;
}
